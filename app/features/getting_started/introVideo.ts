/*
 * Opens the web introduction in the web view; getTitle translates at each call, not once at
 * import, and an empty configured address falls back too.
 */
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { buildSettings } from '#/platform/buildSettings';

const uri = buildSettings.WEB_INTRO_VIDEO_URL || 'https://norvik.example/web-intro?autoplay=1';
const getTitle = () => t('home_screen.get_started_steps.instruction.web_intro');

/** The video that shows the web application. */
export const introVideo = { getTitle, open: () => navigate('WEB_VIEW_SCREEN', { title: getTitle(), uri }) };
