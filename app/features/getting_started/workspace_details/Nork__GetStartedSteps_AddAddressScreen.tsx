/*
 * Asks for the main address of the workspace's default schedule and then moves on to the work-time
 * step. The screen loads the schedules and picks the default one; the form keeps the address text
 * and its coordinates as one place. Next submits at once when the place is located, and otherwise
 * warns first. Saving, confirming the warning without a location and skipping all end in the same
 * moveOn.
 */
import { useRef } from 'react';
import { AnalyticEvents } from '#/core/AnalyticEvents';
import { Analytics } from '#/core/Analytics';
import {
  type AddressInputHandle,
  Nork__ScheduleFormView_AddressInput,
} from '#/features/company/address/Nork__ScheduleFormView_AddressInput';
import { SchedulesNorkQuery } from '#/features/company/ScheduleOperations';
import { Nork__ScheduleFormView_Map } from '#/features/company/schedule_form/Nork__ScheduleFormView_Map';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import { useStep } from '#/features/getting_started/steps/useStep';
import { useSaveMainAddress } from '#/features/getting_started/workspace_details/useSaveMainAddress';
import { Form } from '#/form/engine/Form';
import { useEditForm } from '#/form/engine/useEditForm';
import type { FullSchedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { QueryView } from '#/ui/status/QueryView';

const texts = 'get_started_steps_screen.add_address_screen';

/**
 * All three start as undefined; the real starting values come from the schedule through toInput.
 */
const AddressForm = Form.Make<{ address: string; geoLat?: number; geoLong?: number }>()({
  address: undefined,
  geoLat: undefined,
  geoLong: undefined,
});

/**
 * Mounted only when a default schedule exists, so the form can rely on having one to edit.
 */
function Content({ schedule, moveOn }: { schedule: FullSchedule; moveOn: () => void }) {
  const { warn } = useStep();
  const save = useSaveMainAddress(schedule);
  const field = useRef<AddressInputHandle>(null);
  const form = useEditForm(AddressForm, schedule, {
    // A schedule without a default job site gives an empty address and no coordinates, which also
    // makes the field take focus.
    toInput: ({ defaultJobSite: site }) => ({
      address: site?.address ?? '',
      geoLat: site?.geoLat,
      geoLong: site?.geoLong,
    }),
    toSent: (place) => place,
    together: [['address', 'geoLat', 'geoLong']],
    staysOpen: true,
    async save({ address, geoLat, geoLong }, close) {
      // Closing the form is what leads to the next step. It is passed on to the save, so that the
      // step opens when the save calls it and not when the button is pressed.
      const done = () => close(moveOn);
      // Nothing was changed, or the place is not known.
      if (address === undefined || geoLat === undefined || geoLong === undefined) done();
      else await save({ address, geoLat, geoLong }, done);
    },
  });
  const { address, geoLat, geoLong } = form.input;
  // Compared with undefined rather than tested for truth, because 0 is a valid latitude or
  // longitude.
  const isLocated = geoLat !== undefined && geoLong !== undefined;

  // Sets both coordinates at once, so a new latitude is not left beside an old longitude. Passing
  // two undefined values clears the place and hides the map.
  function locate([latitude, longitude]: [number | undefined, number | undefined]) {
    form.updateGeoLat(latitude);
    form.updateGeoLong(longitude);
  }

  function onNextPressed() {
    // Takes the focus off the address field first, before the form is submitted or a warning
    // appears.
    field.current?.blur();
    if (isLocated) return form.submit();
    // Blank text counts as no address: two spaces give no_address_warning, while "Mill Lane"
    // without coordinates gives no_geo_warning.
    const warning = address.trim() === '' ? 'no_address_warning' : 'no_geo_warning';
    // Confirming still submits, but without both coordinates the save above skips the request and
    // just moves on, so the typed text is not sent.
    warn({ message: t(`${texts}.${warning}`), onConfirm: form.submit });
  }

  return (
    <>
      <StepPage
        title={t(`${texts}.title`)}
        subtitle={t(`${texts}.subtitle`)}
        button={{ text: t('next'), loading: form.submitting, onPress: onNextPressed }}
      >
        <Nork__UI_SeparatorLine marginLeft={0} />
        <Nork__ScheduleFormView_AddressInput
          ref={field}
          address={address}
          autoFocus={address === ''}
          loading={form.submitting}
          onChangeAddress={(text) => {
            form.updateAddress(text);
            // Another text is another place: clock-ins must not be checked against the former one.
            locate([undefined, undefined]);
          }}
          onChangeCoordinate={locate}
        />
        <Nork__UI_SeparatorLine marginLeft={0} />
        {isLocated && <Nork__ScheduleFormView_Map geoLat={geoLat} geoLong={geoLong} />}
        <StepPage.Note text={t(`${texts}.note`)} />
      </StepPage>
      <Nork__UI_KeyboardAccessoryNavigation />
    </>
  );
}

export function Nork__GetStartedSteps_AddAddressScreen() {
  const step = useStep();
  const query = SchedulesNorkQuery.use();
  // Undefined when no schedule is marked as default. The page then shows an error with a skip
  // button, so the owner is not stuck on this step.
  const schedule = query.items.find((one) => one.default);
  // Used for saving and skipping alike, so the finish event is logged in both cases.
  const moveOn = () => {
    step.open('ADD_WORK_TIME_SCREEN');
    Analytics.logEvent(AnalyticEvents.finishGetStartedStep_AddAddress);
  };
  return (
    <QueryView query={query}>
      {schedule ? (
        <Content schedule={schedule} moveOn={moveOn} />
      ) : (
        <StepPage title={t(`${texts}.title`)} button={{ text: t('skip'), onPress: moveOn }}>
          <Nork__UI_ErrorScreen message={t('something_went_wrong')} />
        </StepPage>
      )}
    </QueryView>
  );
}
