import { useEffect } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { SignUpDraft } from '#/core/store/SessionSlice';

const set = (draft: SignUpDraft | undefined) =>
  AppStoreSetup.store.dispatch(AppAction.Session.SetSignUpDraft(draft));

const read = (): SignUpDraft => AppStoreSetup.getAppState().session.signUpDraft ?? {};

/** Saves a step's answers as they are typed. */
function useKeep<Part extends keyof SignUpDraft>(part: Part, answers: SignUpDraft[Part]): void {
  useEffect(() => set({ ...read(), [part]: answers }), [part, answers]);
}

/** What the steps of a sign-up begin with, when somebody has been there before. */
export const SignUpDrafts = { read, useKeep, forget: () => set(undefined) };
