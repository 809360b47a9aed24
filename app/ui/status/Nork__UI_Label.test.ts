/*
 * Collects the German texts of the states and of some filters, and checks which still begin with a
 * capital after inSentence.
 */
import { inSentence, setLanguage, t } from '#/i18n/I18n';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';

afterEach(() => setLanguage('en'));

test('within a German sentence every state is small, but for the one that is a noun', () => {
  setLanguage('de');
  // BaseLabel and Styles hang on the same export but have no states.
  const labels = Object.values(Nork__UI_Label).filter((label) => 'stateToString' in label);
  const texts = [
    ...labels.flatMap(({ states, stateToString }) => states.map(stateToString)),
    // These stand in sentences about a filter, too.
    ...(['all', 'active', 'archived', 'missing_info', 'awaiting_to_confirm', 'manually'] as const).map(
      (key) => t(key),
    ),
  ];
  const large = texts.map(inSentence).filter((text) => /^\p{Lu}/u.test(text));
  expect([...new Set(large)]).toEqual(['Entwurf']);
});
