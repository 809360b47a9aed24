/*
 * Asks an employee who cannot work a shift what to do about it: offer it, swap it or notify the
 * manager. The screen loads the shift by the id in the route and hands it to the content, which
 * holds the chosen way. The button then opens the offer or swap screen with the loaded shift, or
 * shows the manager dialog on top of this one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TradeCard } from '#/features/shift_requests/TradeCard';
import { Choices } from '#/features/shift_requests/trade/Choices';
import { NotifyManagerModal } from '#/features/shift_requests/trade/NotifyManagerModal';
import { TradeStep } from '#/features/shift_requests/trade/TradeStep';
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { StatusBarOver } from '#/ui/theme/StatusBarOver';

const { Title2, Headline, Footnote } = Nork__UI_Text;
/**
 * The width is read once, when the module loads. The cover keeps the ratio 157 to 375 at that
 * width: 375 wide gives 157 high, 750 wide gives 314.
 */
const { currentScreenWidth: width, marginSize } = GridMetrics;

const ways = ['offer', 'trade', 'notify_manager'] as const;

/**
 * Each way also names its texts, so a new entry in `ways` needs a title key and a `_desc` key
 * under `cannot_work_modal`, and a branch in `next`. `as const` keeps the keys as literal types,
 * which `Choices` asks for.
 */
const options = ways.map(
  (value) =>
    ({ value, title: `cannot_work_modal.${value}`, body: `cannot_work_modal.${value}_desc` }) as const,
);

function CannotWorkContent({ shift }: { shift: FullShift }) {
  // Starts on 'offer', which the filter below leaves in for everyone, so a row is ticked from the
  // outset.
  const [way, setWay] = useState<(typeof ways)[number]>('offer');
  const [isNotifying, setNotifying] = useState(false);
  const can = PolicyHooks.useNorkGeneralPolicy();
  const { privateScheduling } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  // A swap means picking from other people's shifts. With private scheduling on, a person with
  // neither permission gets two rows instead of three; either permission alone brings 'trade'
  // back.
  const seesColleagues = !privateScheduling || can('Shift_Manage') || can('Timesheet_Manage');

  function next() {
    // The dialog stays mounted while hidden, so this only flips its flag, and the choice made in
    // it outlasts closing.
    if (way === 'notify_manager') setNotifying(true);
    else navigate(way === 'offer' ? 'OFFER_SHIFT_SCREEN' : 'SWAP_SHIFT_SCREEN', { shift });
  }

  return (
    <TradeStep text={t('next')} onPress={next}>
      <PageScrollView>
        <View style={styles.cover}>
          <Illustrations.CannotWorkCover width={width} height={(width * 157) / 375} />
        </View>
        <View style={styles.texts}>
          <Title2 accessibilityRole="header">{t('cannot_work_modal.title')}</Title2>
          <Headline>{t('cannot_work_modal.headline')}</Headline>
        </View>
        <TradeCard flat>
          <Choices
            options={options.filter(({ value }) => value !== 'trade' || seesColleagues)}
            chosen={way}
            onChoose={setWay}
          />
        </TradeCard>
        <View style={styles.texts}>
          <Footnote color="secondaryLabel">{t('cannot_work_modal.note')}</Footnote>
        </View>
      </PageScrollView>
      <NotifyManagerModal shift={shift} isShown={isNotifying} close={() => setNotifying(false)} />
    </TradeStep>
  );
}

export function Nork__CannotWorkScreen() {
  const { shiftId } = useRouteParams<'CANNOT_WORK_SCREEN'>();
  return (
    <>
      <StatusBarOver ground="light" />
      <QueryView query={ShiftNorkQuery.use({ id: shiftId })} showsBar={false}>
        {(shift) => <CannotWorkContent shift={shift} />}
      </QueryView>
    </>
  );
}

const styles = StyleSheet.create({
  cover: { marginTop: -Spacing.s6 },
  texts: { gap: Spacing.s2, paddingHorizontal: marginSize, paddingVertical: Spacing.s4 },
});
