import { add } from 'date-fns/add';
import isEqual from 'fast-deep-equal';
import { Slice } from '#/core/store/Slice';
import type { Abilities } from '#/graphql/fragments/abilities.generated';
import type { Whoami } from '#/graphql/fragments/users.generated';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import type { Wire } from '#/graphql/GraphQLRecords';
import type { Industry, WorkspaceSize } from '#/graphql/schema.generated';
import { setLanguage } from '#/i18n/I18n';
import { Language, type LanguageCode } from '#/i18n/Language';
import type { PickedMedia } from '#/platform/photos';

export type ColorScheme = 'system' | 'dark' | 'light';

export type UserToken = {
  jwtToken: string;
  /** What the server said at sign-in. Nothing relies on it: the session ends when the server says so. */
  expiredAt: Date;
};

export type OtpState = {
  authMethod: 'EMAIL' | 'PHONE_NUMBER';
  authValue: string;
  loginSessionId: string;
  requestedOtpAt: Date;
};

/** Whoever belongs to none or to several workspaces is only half signed in until they have chosen. */
export type WorkspaceChoice = { whoami: Wire<Whoami>; workspaces: readonly Wire<Workspace>[] };

export type Person = { name: string; email: string; phone: { countryCode?: string; rawNumber: string } };
export type WorkspaceInfo = { name: string; size: WorkspaceSize };

/** What somebody has typed to sign up. It outlasts going back and a restart, until somebody signs in. */
export type SignUpDraft = { person?: Person; business?: WorkspaceInfo; industry?: Industry };

/** Typed, or sent without an answer so far. */
export type UnsentMessage = {
  /** Once it was sent: by this id the server knows a message that it has already. */
  sendId?: string;
  /** While its answer may still come. After a refusal or a failure it is in the input again. */
  sentAt?: number;
  text: string;
  attachments: readonly {
    object: PickedMedia;
    s3Key?: string;
    uploading: boolean;
    error?: string;
    /** The file itself is all right. */
    canRetry?: boolean;
  }[];
};

/** The request that ends a person's push messages on this device, with the header of the session that they left. */
export type PendingUnlink = { userId: string; pushToken: string; authorization: string };

/** A change that must not happen twice, while nobody knows whether it has arrived. */
export type SentChange = { wish: string; key: string; at: number };

export type SessionState = {
  signedIn?: boolean;
  userToken?: UserToken;
  user?: Whoami;
  workspace?: Workspace;
  abilities?: Abilities;
  language: LanguageCode;
  colorScheme: ColorScheme;
  viewedProductTours: string[];
  otpState?: OtpState;
  workspaceChoice?: WorkspaceChoice;
  signUpDraft?: SignUpDraft;
  /** By their composers' keys. They outlast a restart, and go with the sign-out. */
  unsentMessages?: Record<string, readonly UnsentMessage[]>;
  sentChanges?: readonly SentChange[];
  isPendingBusinessOnboarding?: boolean;
  acknowledgedSampleData: boolean;
  /** ISO 8601 texts, like the next review's. */
  nextSurveyDate: string;
  useCountDownShiftTimer?: boolean;
  nextInAppReviewDate?: string;
  pendingUnlinks?: PendingUnlink[];
};

const initialState: SessionState = {
  language: Language.getDeviceSupportedLanguage(),
  colorScheme: 'system',
  viewedProductTours: [],
  acknowledgedSampleData: false,
  nextSurveyDate: add(new Date(), { days: 3 }).toISOString(),
  nextInAppReviewDate: add(new Date(), { days: 7 }).toISOString(),
};

/** The server often says what is known. Every screen that reads the session would render again. */
const withAnswer = (state: SessionState, answer: Partial<SessionState>): SessionState =>
  isEqual({ ...state, ...answer }, state) ? state : { ...state, ...answer };

export const SessionSlice = Slice.make(initialState, {
  SignIn: (state: SessionState) => ({ ...state, signedIn: true, signUpDraft: undefined }),
  SignOut: (state: SessionState) => ({ ...state, signedIn: false }),
  MarkPendingBusinessOnboarding: (state: SessionState) => ({ ...state, isPendingBusinessOnboarding: true }),
  ClearPendingBusinessOnboarding: (state: SessionState) => ({ ...state, isPendingBusinessOnboarding: false }),
  AcknowledgeSampleData: (state: SessionState) => ({ ...state, acknowledgedSampleData: true }),
  ToggleCountDownShiftTimer: (state: SessionState) => ({
    ...state,
    useCountDownShiftTimer: !state.useCountDownShiftTimer,
  }),
  SetUserToken: (state: SessionState, userToken: UserToken | undefined) => ({ ...state, userToken }),
  SetUser: (state: SessionState, user: Whoami | undefined) => withAnswer(state, { user }),
  SetWorkspace: (state: SessionState, workspace: Workspace | undefined) => withAnswer(state, { workspace }),
  SetAbilities: (state: SessionState, abilities: Abilities) => withAnswer(state, { abilities }),
  /** Texts are looked up by plain calls, so they have to change before any screen draws again. */
  SetLanguage: (state: SessionState, language: LanguageCode) => {
    setLanguage(language);
    return { ...state, language };
  },
  SetColorScheme: (state: SessionState, colorScheme: ColorScheme) => ({ ...state, colorScheme }),
  AddViewedProductTour: (state: SessionState, tour: string) => ({
    ...state,
    viewedProductTours: [...new Set([...state.viewedProductTours, tour])].sort(),
  }),
  SetOtpState: (state: SessionState, otpState: OtpState | undefined) => ({ ...state, otpState }),
  SetWorkspaceChoice: (state: SessionState, workspaceChoice: WorkspaceChoice | undefined) => ({
    ...state,
    workspaceChoice,
  }),
  SetSignUpDraft: (state: SessionState, signUpDraft: SignUpDraft | undefined) => ({ ...state, signUpDraft }),
  SetUnsentMessages: (
    state: SessionState,
    { key, messages }: { key: string; messages: readonly UnsentMessage[] },
  ) => {
    const { [key]: before, ...others } = state.unsentMessages ?? {};
    if (messages.length === 0 && !before) return state;
    return { ...state, unsentMessages: messages.length > 0 ? { ...others, [key]: messages } : others };
  },
  SetSentChanges: (state: SessionState, sentChanges: readonly SentChange[]) => ({ ...state, sentChanges }),
  AddPendingUnlink: (state: SessionState, unlink: PendingUnlink) => ({
    ...state,
    pendingUnlinks: [...(state.pendingUnlinks ?? []), unlink],
  }),
  RemovePendingUnlink: (state: SessionState, unlink: PendingUnlink) => ({
    ...state,
    pendingUnlinks: state.pendingUnlinks?.filter(
      ({ authorization }) => authorization !== unlink.authorization,
    ),
  }),
  SetNextSurveyDate: (state: SessionState, nextSurveyDate: string) => ({ ...state, nextSurveyDate }),
  SetNextInAppReviewDate: (state: SessionState, nextInAppReviewDate: string) => ({
    ...state,
    nextInAppReviewDate,
  }),
});
