/*
 * Draws the home row that opens the task lists and runs a short introduction on top of it. The
 * introduction starts one second after the list reports that it has scrolled to today, provided
 * the store doesn't mark it as viewed. An older workspace first gets a modal, and closing that
 * starts a second wait before the tooltip; a newer workspace goes straight to the tooltip. The
 * viewed mark lives in the store, while what is visible now is state of this row.
 */
import { useEffect, useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { useLatest } from '#/core/useLatest';
import { RowItem } from '#/features/home/snapshots/RowItem';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { WalkthroughTooltip } from '#/ui/overlays/WalkthroughTooltip';

/**
 * The Z pins the moment to UTC, so the cut-off doesn't move with the device's time zone.
 */
const releaseOfTasks = new Date('2024-03-29T00:00:00.000Z');

/** Only to a workspace that has been without them are task lists news. */
const useIsOlderThanTaskLists = () => releaseOfTasks > CurrentWorkspaceHooks.useCurrentWorkspace().createdAt;

/**
 * The wait depends on `isDue` alone: a render that brings a new `action` doesn't start the second
 * over. Should the flag fall or the row unmount first, the cleanup cancels the timer and nothing
 * runs.
 */
function useSecondAfter(isDue: boolean, action: () => void) {
  const run = useLatest(action);
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => run(), 1000);
    return () => clearTimeout(timer);
  }, [isDue]);
}

type Props = { value: string; active: boolean; scrolledToTodaySnapshot: boolean };

/** The row of today's task lists, with the walkthrough that introduces them once. */
export function TaskListsRowItem({ value, active, scrolledToTodaySnapshot }: Props) {
  const dispatch = AppStore.useDispatch();
  const wasViewed = AppStore.useSelector((state) => state.walkthrough.viewedTasksInstruction === true);
  const needsIntroduction = useIsOlderThanTaskLists();
  // Three values: undefined before the modal has shown, true while it is open, false once closed.
  // Starting with false would bring the tooltip a second after every mount.
  const [instructionVisible, setInstructionVisible] = useState<boolean>();
  const [tooltipVisible, setTooltipVisible] = useState(false);

  function showTooltip() {
    // Marked when the tooltip appears, not when the modal opens, so a row that unmounts in between
    // introduces the lists again.
    dispatch(AppAction.Walkthrough.MarkTasksInstructionViewed());
    setTooltipVisible(true);
  }
  // The list's flag stays set, also when it mounts this row again.
  useSecondAfter(scrolledToTodaySnapshot && !wasViewed, () =>
    needsIntroduction ? setInstructionVisible(true) : showTooltip(),
  );
  useSecondAfter(instructionVisible === false, showTooltip);

  return (
    <WalkthroughTooltip
      isVisible={tooltipVisible}
      placement="top"
      content={
        <Nork__UI_WalkthroughTooltipContent
          title={t('walkthrough.checklists.task_lists.title')}
          content={t('walkthrough.checklists.task_lists.description')}
          totalStep={1}
          currentStep={1}
          onNext={() => setTooltipVisible(false)}
        />
      }
    >
      <RowItem
        title={t('task_lists_screen.title')}
        icon="Checklist"
        value={value}
        active={active}
        onPress={() => navigate('TASK_LISTS_SCREEN')}
      />
      <Nork__UI_InfoModal
        isVisible={instructionVisible === true}
        title={t('walkthrough.checklists.instruction.title')}
        body={t('walkthrough.checklists.instruction.body')}
        buttonText={t('walkthrough.checklists.instruction.button')}
        onButtonPressed={() => setInstructionVisible(false)}
      />
    </WalkthroughTooltip>
  );
}
