/*
 * Shows an owner two questions as two sections of one list: several purposes may be picked, but
 * one payroll provider. The picks stay in local state until Next is pressed. They are then saved
 * as workspace metadata, and the save's callback opens the second step with the same values as
 * route params, because that step sends them again with its own answers.
 */
import { useEffect, useRef, useState } from 'react';
import { PayrollBox, PurposeBox } from '#/features/sign_up/AnswerBoxes';
import {
  PayrollLogo,
  type PayrollProvider,
  payrollProviders,
} from '#/features/sign_up/questions/PayrollProviders';
import { useSaveAnswers } from '#/features/sign_up/questions/useSaveAnswers';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List, type ListHandle } from '#/ui/lists/List';

const texts = 'sign_up_business_purpose_and_payroll_screen';

const allPurposes = [
  { code: 'SCHEDULING', text: 'a1', Icon: Nork__UI_Icon.CalendarAddIcon },
  { code: 'ATTENDANCE_TRACKING', text: 'a2', Icon: Nork__UI_Icon.ClockOutlineIcon },
  { code: 'PAYROLL', text: 'a3', Icon: Nork__UI_Icon.DollarSignCircle },
] as const;

/**
 * Derived from the table, so a new entry there widens this type by itself.
 */
type Purpose = (typeof allPurposes)[number]['code'];

/** Each question has one item, which holds all its boxes. */
const sections = [
  { key: 'purpose', question: `${texts}.q1.title`, data: ['purpose'] },
  { key: 'payroll', question: `${texts}.q2`, data: ['payroll'] },
] as const;

/** The first of the owner's two questions. Neither needs an answer. */
export function Nork__SignUp_Business_PurposeAndPayrollScreen() {
  const [purposes, setPurposes] = useState<readonly Purpose[]>([]);
  // Undefined until a box is pressed. Another press replaces the pick, and nothing here sets it
  // back to undefined.
  const [payroll, setPayroll] = useState<PayrollProvider['code']>();
  const [save, saving] = useSaveAnswers();
  const list = useRef<ListHandle>(null);

  useEffect(() => {
    // One pick leaves the list still, since more may follow; from the second on, the payroll
    // section is brought into view. The effect runs on each change, so going from three picks to
    // two scrolls as well.
    if (purposes.length > 1) list.current?.scrollToSection('payroll');
  }, [purposes]);

  // Removes a picked code or appends a new one, so the array keeps the order of picking, not that
  // of the table. A code that is removed and picked again moves to the end.
  const toggle = (code: Purpose) =>
    setPurposes((before) =>
      before.includes(code) ? before.filter((each) => each !== code) : [...before, code],
    );

  function next() {
    // With no picks the join gives an empty string, which becomes undefined here so that no blank
    // purpose is sent.
    const purpose = purposes.join(',') || undefined;
    void save({ metadata: { purpose, payroll_provider: payroll } }, () =>
      navigate('NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN', { purpose, payroll }),
    );
  }

  const purposeBoxes = allPurposes.map(({ code, text, Icon }) => (
    <PurposeBox
      key={code}
      label={t(`${texts}.q1.${text}`)}
      icon={<Icon width={20} height={16} fill="indigo" stroke="none" />}
      selected={purposes.includes(code)}
      onPress={() => toggle(code)}
    />
  ));
  const payrollBoxes = payrollProviders.map((provider) => (
    <PayrollBox
      key={provider.code}
      label={provider.name ?? t('other')}
      logo={<PayrollLogo provider={provider} />}
      selected={provider.code === payroll}
      onPress={() => setPayroll(provider.code)}
    />
  ));

  return (
    <SignUpPage.Step step={1} total={2}>
      <List<string, (typeof sections)[number]>
        ref={list}
        sections={sections}
        separator={false}
        header={<SignUpPage.Titles title={t(`${texts}.title`)} subtitle={t(`${texts}.subtitle`)} />}
        renderSectionHeader={({ question }) => <SignUpPage.Question text={t(question)} />}
        renderItem={(item) => (
          <SignUpPage.Answers>{item === 'purpose' ? purposeBoxes : payrollBoxes}</SignUpPage.Answers>
        )}
      />
      <SignUpPage.FixedButton text={t('next')} loading={saving} onPress={next} />
    </SignUpPage.Step>
  );
}
