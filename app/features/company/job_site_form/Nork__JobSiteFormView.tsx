/*
 * Lays out the fields of a job site and connects each to the form it is given, which holds the
 * values, the checks and the submitting. The address and wifi inputs each report several values at
 * once, which are split here into separate form fields. The address row shows one error at a time:
 * that of the address first, then those of the coordinates. Once both coordinates are known, a map
 * appears at the end.
 */
import { useRef } from 'react';
import {
  type AddressInputHandle,
  Nork__ScheduleFormView_AddressInput,
} from '#/features/company/address/Nork__ScheduleFormView_AddressInput';
import type { JobSiteFormHandle } from '#/features/company/job_site_form/JobSiteForm';
import { PayRateInput } from '#/features/company/job_site_form/PayRateInput';
import { WifiInput } from '#/features/company/job_site_form/WifiInput';
import { Nork__ScheduleFormView_Map } from '#/features/company/schedule_form/Nork__ScheduleFormView_Map';
import { Form } from '#/form/engine/Form';
import { Nork__Form_TextModalInput } from '#/form/fields/Nork__Form_TextModalInput';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_SchedulesSelect } from '#/form/pickers/Nork__Form_SchedulesSelect';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { InfoNote } from '#/ui/lists/InfoNote';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/** The rows of a job site and the header's Save, the same for adding and for editing. */
export function Nork__JobSiteFormView({ form }: { form: JobSiteFormHandle }) {
  // The map compares the coordinates with undefined because 0 is a real latitude and longitude.
  // The network is tested for truthiness instead, so an empty name or BSSID counts as no network.
  const { name, address, geoLat, geoLong, wifiSsid, wifiBssid, note, payRate, schedules } = form.input;
  const { submitting } = form;
  // Without the feature only the row is hidden, and a rate that the form already holds stays in
  // its input. A missing rate is shown as 0 but remains undefined in the form until it is changed.
  const hasPayRate = CurrentWorkspaceHooks.useFeatureEnabled('CRM') === 'ENABLED';
  const addressInput = useRef<AddressInputHandle>(null);

  // Leaving the address field also cancels its search. Otherwise a place that is still being
  // located could change the address and coordinates after they were submitted.
  function save() {
    form.submit();
    addressInput.current?.blur();
  }
  useHeader({ right: <Nork__UI_Button.SaveButton onPress={save} loading={submitting} /> });

  const line = <Nork__UI_SeparatorLine marginLeft={0} />;
  return (
    <>
      <KeyboardScrollView>
        <TextInput
          placeholder={t('new_job_site_screen.name_placeholder')}
          style={Nork__UI_Text.Internal.Styles.headline}
          editable={!submitting}
          value={name}
          onChangeText={form.updateName}
          onBlur={form.blurName}
          error={Form.getError(form.nameResult)}
        />
        {line}
        <Nork__ScheduleFormView_AddressInput
          ref={addressInput}
          address={address}
          loading={submitting}
          onChangeAddress={form.updateAddress}
          onChangeCoordinate={([latitude, longitude]) => {
            // Both are set in the same call, also when the address is cleared: then both become
            // undefined and the map disappears.
            form.updateGeoLat(latitude);
            form.updateGeoLong(longitude);
          }}
          error={
            Form.getError(form.addressResult) ??
            Form.getError(form.geoLatResult) ??
            Form.getError(form.geoLongResult)
          }
        />
        {line}
        <Nork__Form_TextModalInput
          placeholder={t('new_job_site_screen.note_placeholder')}
          editable={!submitting}
          value={note}
          onChangeText={form.updateNote}
        />
        {hasPayRate && line}
        {hasPayRate && <PayRateInput value={payRate ?? 0} onChange={form.updatePayRate} />}
        {line}
        <Nork__Form_SchedulesSelect
          type_="managerWithManageJobSitesPermission"
          allowNone
          noneLabel={t('all_schedules')}
          disabled={submitting}
          value={schedules}
          onSelect={form.updateSchedules}
        />
        <InfoNote text={t('new_job_site_screen.schedules_note')} />
        {line}
        <WifiInput
          value={wifiSsid && wifiBssid ? { ssid: wifiSsid, bssid: wifiBssid } : undefined}
          onChange={(network) => {
            // Clearing the network gives undefined here, which empties both fields, so that no
            // BSSID is left without its name.
            form.updateWifiSsid(network?.ssid);
            form.updateWifiBssid(network?.bssid);
          }}
        />
        {line}
        {geoLat !== undefined && geoLong !== undefined && (
          <Nork__ScheduleFormView_Map geoLat={geoLat} geoLong={geoLong} />
        )}
      </KeyboardScrollView>
      <Nork__UI_KeyboardAccessoryNavigation />
    </>
  );
}
