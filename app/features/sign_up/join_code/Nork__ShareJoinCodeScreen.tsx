/*
 * A screen that renders ShareJoinCode, which needs no props or parameters.
 */
import { ShareJoinCode } from '#/features/sign_up/join_code/ShareJoinCode';

export const Nork__ShareJoinCodeScreen = () => <ShareJoinCode />;
