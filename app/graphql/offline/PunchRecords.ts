import type { ApolloCache, ApolloClient, Reference } from '@apollo/client';
import { Constants } from '#/core/Constants';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { TimeFormats } from '#/core/time/TimeFormats';
import { ZonedTime } from '#/core/time/ZonedTime';
import { CachedList } from '#/graphql/cache/CachedList';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import {
  FullTimeCard,
  TimeCard,
  type TimeCardPunch,
  type TimeCardPunchAttachment,
} from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { ShiftBreak, TimeCardQuery } from '#/graphql/offline/TimeCardOperations.generated';
import type {
  SyncTimeCardPunchAttachmentInput,
  SyncTimeCardPunchesInput,
  TimeCardPunchInput,
} from '#/graphql/schema.generated';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { PunchTimes } from '#/rules/PunchTimes';

/** The time card with one more punch, at its place in time. One that it holds already takes its own place. */
function withPunch(timeCard: FullTimeCard, punch: TimeCardPunch, deductibleMinutes = 0): FullTimeCard {
  const others = timeCard.punches.filter(({ atTime }) => +atTime !== +punch.atTime);
  const punches = [...others, punch].sort((one, other) => +one.atTime - +other.atTime);
  return { ...timeCard, ...PunchTimes.cardOf(punches, deductibleMinutes), punches };
}

/** Some workspaces take a shift's break off by themselves. */
function getDeductibleMinutes(cache: ApolloCache, shiftId: string | null): number {
  const { workspace } = AppStoreSetup.getAppState().session;
  if (!shiftId || !workspace?.settings?.autoDeductUnpaidBreaks) return 0;
  return CacheRecords.readFragment(cache, ShiftBreak, shiftId)?.breakDuration ?? 0;
}

/** What its time card makes of a shift. One that is over comes without a card until the server has the clock-in. */
function moveShift(cache: ApolloCache, { id, shiftId, state }: TimeCard): void {
  const shiftState = PunchTimes.shiftStateOf(state);
  if (!shiftId || !shiftState) return;
  cache.modify<{ state: string; timeCard: Reference | null }>({
    id: `Shift:${shiftId}`,
    fields: {
      state: (before) => (before === 'PROCESSED' ? before : shiftState),
      timeCard: (before) => before ?? { __ref: `TimeCard:${id}` },
    },
  });
}

/** Moves the cached time card, and its shift with it when this is the latest punch. */
function addPunch(cache: ApolloCache, punch: TimeCardPunch): void {
  CacheRecords.updateFragment(cache, FullTimeCard, punch.timeCardId, (timeCard) => {
    const after = withPunch(timeCard, punch, getDeductibleMinutes(cache, timeCard.shiftId));
    if (after.punches.at(-1) === punch) moveShift(cache, after);
    return after;
  });
}

/** Another phone has changed the time card, or its person is at work elsewhere. */
async function readAgain(client: ApolloClient, id: string): Promise<void> {
  await Promise.allSettled([
    client.query({ query: TimeCardQuery, variables: { id } }),
    CachedList.reload(client, 'timeCards', undefined, { keepsHidden: true }),
  ]);
  const timeCard = CacheRecords.readFragment(client.cache, TimeCard, id, { optimistic: false });
  if (timeCard) moveShift(client.cache, timeCard);
}

function addAttachment(cache: ApolloCache, attachment: TimeCardPunchAttachment): void {
  CacheRecords.updateFragment(cache, FullTimeCard, attachment.timeCardId, (timeCard) => ({
    ...timeCard,
    punches: timeCard.punches.map((punch) =>
      +punch.atTime === +attachment.atTime ? { ...punch, attachment } : punch,
    ),
  }));
}

/** An id that stays the same for one change, so that screens keep the rows they have drawn. */
const toId = (operationId: string, part: string | number) =>
  `${Constants.optimisticResponseIdPrefix}${operationId.split('__').at(-1)}-${part}`;

/** The punches as they show until the server has answered. */
function fromPunchesInput({ punches }: SyncTimeCardPunchesInput, operationId: string): TimeCardPunch[] {
  return [punches].flat().map((input: TimeCardPunchInput, index) => {
    const { timeCardId, punchType, note, attachment } = input;
    const atTime = GraphQLScalars.ISO8601DateTime.parse(input.atTime);
    return {
      __typename: 'TimeCardPunch',
      id: toId(operationId, index),
      timeCardId,
      atTime,
      punchType,
      note: note ?? null,
      warnings: null,
      attachment: {
        __typename: 'TimeCardPunchAttachment',
        id: toId(operationId, `${index}-attachment`),
        timeCardId,
        atTime,
        geoLat: attachment?.geoLat ?? null,
        geoLong: attachment?.geoLong ?? null,
        wifiBssid: attachment?.wifiBssid ?? null,
        wifiSsid: attachment?.wifiSsid ?? null,
        photo: null,
        photoToken: attachment?.photoToken ?? null,
      },
    };
  });
}

/** The photo still lies on this phone, and shows at once. */
function fromAttachmentInput(
  { timeCardId, atTime, photoKey }: SyncTimeCardPunchAttachmentInput,
  operationId: string,
): TimeCardPunchAttachment {
  return {
    __typename: 'TimeCardPunchAttachment',
    id: toId(operationId, 'photo'),
    timeCardId,
    atTime: GraphQLScalars.ISO8601DateTime.parse(atTime),
    geoLat: null,
    geoLong: null,
    wifiBssid: null,
    wifiSsid: null,
    photo: photoKey,
    photoToken: null,
  };
}

const typeNames: Partial<Record<string, PlainTextKey>> = {
  CLOCK_IN: 'clockin',
  CLOCK_OUT: 'clockout',
  FINISH: 'finish',
};

/** "Clock Out", or nothing for a type that this version doesn't know. */
function nameOf(punchType = ''): string {
  const name = typeNames[punchType];
  return name ? t(name) : '';
}

type PunchTime = Pick<TimeCardPunchInput, 'timeCardId' | 'atTime'> & Partial<TimeCardPunchInput>;

/** "Clock Out, Mon, 06 May 2024, 5:00 PM", on the time card's clock. */
function describe(cache: ApolloCache, { timeCardId, atTime, punchType }: PunchTime): string {
  const timeCard = CacheRecords.readFragment(cache, FullTimeCard, timeCardId);
  const moment = GraphQLScalars.ISO8601DateTime.parse(atTime);
  const punch = timeCard?.punches.find((each) => +each.atTime === +moment);
  const time = timeCard ? ZonedTime.utcToZonedTime(moment, timeCard.timezone) : moment;
  const is24h = AppStoreSetup.getAppState().session.user?.settings?._24HourTime;
  const formatTime = is24h ? TimeFormats.formatHourMin24h : TimeFormats.formatHourMin12h;
  return [nameOf(punchType ?? punch?.punchType), TimeFormats.formatShortDate(time), formatTime(time)]
    .filter(Boolean)
    .join(', ');
}

const describeRefusal = (cache: ApolloCache, punch: PunchTime) =>
  t('timeclock.punch_refused', { punch: describe(cache, punch) });

export const PunchRecords = {
  nameOf,
  describe,
  describeRefusal,
  withPunch,
  addPunch,
  readAgain,
  addAttachment,
  fromPunchesInput,
  fromAttachmentInput,
};
