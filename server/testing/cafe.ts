import { Clock } from '#server/core/clock';
import { Company } from '#server/core/company';
import { allRules } from '#server/rules';
import { ask } from './ask';
import { smallCompany } from './smallCompany';

/** The small company with all rules: olga owns it, emil and erna work there. */
export function openCafe(time: string) {
  const clock = new Clock(time);
  const company = new Company(allRules, [smallCompany], clock);
  company.reset();

  const askAs = (person: string, query: string, variables?: Record<string, unknown>) =>
    ask(company.contextFor(person, 'cafe'), query, variables);

  /** Makes a change and gives its result, or the type of the first error. */
  async function change(person: string, name: string, input: object, result = 'id state') {
    const type = `${name[0]?.toUpperCase()}${name.slice(1)}Input`;
    const mutation = `mutation M($input: ${type}!) { ${name}(input: $input) { result ${result && `{ ${result} }`} errors { type } } }`;
    const payload = await askAs(person, mutation, { input });
    return payload.errors[0]?.type ?? payload.result;
  }

  return { company, clock, ask: askAs, change, db: company.in('cafe').db };
}
