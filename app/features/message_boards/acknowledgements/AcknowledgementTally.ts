/*
 * Works out how far a post or a document has been acknowledged, for one person's entry or for the
 * whole list.
 */
import type { Acknowledgement } from '#/graphql/fragments/documents.generated';
import { inSentence, t } from '#/i18n/I18n';

/** A post or a document. */
export type Acknowledgeable = {
  acknowledgementRequired?: boolean | null;
  acknowledgements?: readonly Acknowledgement[] | null;
};

/** Somebody's entry, if they are asked to acknowledge. */
const own = ({ acknowledgementRequired, acknowledgements }: Acknowledgeable, userId: string) =>
  acknowledgementRequired ? acknowledgements?.find(({ user }) => user.id === userId) : undefined;

/**
 * Three dated entries out of five give "3/5" and leave isComplete false. An empty list gives "0/0"
 * and counts as complete, as both numbers are equal.
 */
function of(acknowledgements: readonly Acknowledgement[]) {
  const given = acknowledgements.filter(({ acknowledgedAt }) => acknowledgedAt).length;
  const fraction = `${given}/${acknowledgements.length}`;
  return {
    isComplete: given === acknowledgements.length,
    fraction,
    /** "3/5 acknowledged" */
    text: `${fraction} ${inSentence(t('acknowledged'))}`,
  };
}

export const AcknowledgementTally = { own, of };
