/*
 * Asks an owner when they want to start and how they heard of the app, one pick each, as the
 * second step of two. The first step's answers arrive as route params and are held unchanged. The
 * last button sends all four values in one metadata object, and the save's callback then resets
 * navigation to the get-started steps.
 */
import { useEffect, useState } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import { IndustryBox } from '#/features/sign_up/AnswerBoxes';
import { useSaveAnswers } from '#/features/sign_up/questions/useSaveAnswers';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import type { PlainTextKey } from '#/i18n/I18n';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';

const texts = 'sign_up_business_start_time_and_referrer_screen';

/**
 * The keys are the codes that get saved, and the values are the keys of the texts shown. The order
 * of the entries is the order of the boxes.
 */
const startTimes: Record<string, PlainTextKey> = {
  ASAP: `${texts}.q1.a1`,
  NEAR_FUTURE: `${texts}.q1.a2`,
  JUST_LOOKING_AROUND: `${texts}.q1.a3`,
};

const referrers: Record<string, PlainTextKey> = {
  PAST_USER: `${texts}.q2.a1`,
  FRIENDS: `${texts}.q2.a2`,
  REVIEWS_OR_BLOGS: `${texts}.q2.a3`,
  ADS: `${texts}.q2.a4`,
  SEARCH: `${texts}.q2.a5`,
  OTHER: 'other',
};

type ChoiceProps = {
  question: string;
  answers: Record<string, PlainTextKey>;
  value: string | undefined;
  onChange: (code: string) => void;
};

/**
 * Holds no state of its own: the screen passes the picked code in and gets the pressed one back.
 * Pressing the picked box again reports the same code, so an answer can be changed but not
 * cleared.
 */
function SingleChoice({ question, answers, value, onChange }: ChoiceProps) {
  return (
    <>
      <SignUpPage.Question text={question} />
      <SignUpPage.Answers>
        {Object.entries(answers).map(([code, text]) => (
          <IndustryBox key={code} label={t(text)} selected={code === value} onPress={() => onChange(code)} />
        ))}
      </SignUpPage.Answers>
    </>
  );
}

/** The second of the owner's two questions. It leads to the get-started steps, and there is no way back. */
export function Nork__SignUp_Business_StartTimeAndReferrerScreen() {
  const { purpose, payroll } = useRouteParams<'NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN'>();
  const [whenToUse, setWhenToUse] = useState<string>();
  const [referrer, setReferrer] = useState<string>();
  const [save, saving] = useSaveAnswers();
  const [scrollView, scrollToEnd] = DeviceHooks.useScrollViewScrollToEnd();

  // Picking a start time brings the referrer question into view. The check skips the first render,
  // when nothing is picked yet.
  useEffect(() => {
    if (whenToUse) scrollToEnd();
  }, [whenToUse, scrollToEnd]);

  function finish() {
    // Repeats the first step's answers, so the object is complete without reading back what was
    // saved before. Unanswered questions stay undefined and are missing from the saved metadata.
    const metadata = { purpose, payroll_provider: payroll, when_to_use: whenToUse, referrer };
    void save({ metadata }, () => navigate.reset({ name: 'NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN' }));
  }

  return (
    <SignUpPage.Step step={2} total={2}>
      <SignUpPage.Content ref={scrollView}>
        <SignUpPage.Titles
          title={t('sign_up_business_purpose_and_payroll_screen.title')}
          subtitle={t('sign_up_business_purpose_and_payroll_screen.subtitle')}
        />
        <SingleChoice
          question={t(`${texts}.q1.title`)}
          answers={startTimes}
          value={whenToUse}
          onChange={setWhenToUse}
        />
        <SingleChoice
          question={t(`${texts}.q2.title`)}
          answers={referrers}
          value={referrer}
          onChange={setReferrer}
        />
      </SignUpPage.Content>
      <SignUpPage.FixedButton text={t(`${texts}.done`)} loading={saving} onPress={finish} />
    </SignUpPage.Step>
  );
}
