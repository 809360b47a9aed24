import type { ApolloCache } from '@apollo/client';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { Constants } from '#/core/Constants';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import {
  FullTimeCard,
  type TimeCardPunch,
  type TimeCardPunchAttachment,
} from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type {
  SyncTimeCardPunchAttachmentInput,
  SyncTimeCardPunchesInput,
  TimeCardPunchInput,
  TimeCardState,
} from '#/graphql/schema.generated';

const shiftStates: Partial<Record<TimeCardState, string>> = {
  CLOCKED_IN: 'ON_SHIFT',
  CLOCKED_OUT: 'ON_BREAK',
  FINISHED: 'FINISHED',
};

const stateAfter = ({ punchType }: TimeCardPunch): TimeCardState =>
  punchType === 'FINISH' ? 'FINISHED' : punchType === 'CLOCK_OUT' ? 'CLOCKED_OUT' : 'CLOCKED_IN';

/**
 * The time card with one more punch. A punch that it holds already takes its own place and moves nothing else, and
 * neither does one that was made before the last: only the latest punch says how things stand.
 */
function withPunch(timeCard: FullTimeCard, punch: TimeCardPunch): FullTimeCard {
  const { punches } = timeCard;
  if (punches.some(({ atTime }) => +atTime === +punch.atTime)) {
    return { ...timeCard, punches: punches.map((old) => (+old.atTime === +punch.atTime ? punch : old)) };
  }
  const last = punches.at(-1);
  const startTime = timeCard.startTime ?? punch.atTime;
  if (last && +last.atTime > +punch.atTime) {
    const sorted = [...punches, punch].sort((a, b) => +a.atTime - +b.atTime);
    return { ...timeCard, startTime, punches: sorted };
  }
  const worked = last && punch.punchType === 'CLOCK_OUT' ? differenceInMinutes(punch.atTime, last.atTime) : 0;
  return {
    ...timeCard,
    state: stateAfter(punch),
    startTime,
    totalDuration: timeCard.totalDuration + worked,
    punches: [...punches, punch],
  };
}

/** Moves the cached time card, and its shift with it. */
function addPunch(cache: ApolloCache, punch: TimeCardPunch): void {
  CacheRecords.updateFragment(cache, FullTimeCard, punch.timeCardId, (timeCard) => {
    const after = withPunch(timeCard, punch);
    const shiftState = after.state === timeCard.state ? undefined : shiftStates[after.state];
    if (timeCard.shiftId && shiftState) {
      cache.modify({ id: `Shift:${timeCard.shiftId}`, fields: { state: () => shiftState } });
    }
    return after;
  });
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

export const PunchRecords = { withPunch, addPunch, addAttachment, fromPunchesInput, fromAttachmentInput };
