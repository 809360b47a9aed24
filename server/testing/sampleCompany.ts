import { Company } from '#server/core/company';
import { allRules } from '#server/rules';
import { boardSample } from '#server/sample/boards';
import { chatSample } from '#server/sample/chat';
import { checklistSample } from '#server/sample/checklists';
import { fileSample } from '#server/sample/files';
import { type PersonName, peopleSample, person } from '#server/sample/people';
import { stepSample } from '#server/sample/steps';
import { sampleWorkspace, type WorkspaceName, workspaceSample } from '#server/sample/workspaces';

// biome-ignore lint/suspicious/noExplicitAny: the answer's shape is the query's
type Answer = any;

const samples = [
  fileSample,
  workspaceSample,
  peopleSample,
  stepSample,
  chatSample,
  boardSample,
  checklistSample,
];

/** The people and places of the sample company, before anybody has worked there. */
export function openSampleCompany() {
  const server = new Company(allRules, samples);
  server.reset();
  const workspace = (name: WorkspaceName) => sampleWorkspace(server.db, name).id;

  /** Asks as one of the people, or as a stranger, and gives the answer's one field. */
  async function ask(
    name: PersonName | undefined,
    query: string,
    input?: object,
    where: WorkspaceName = 'restaurants',
  ): Promise<Answer> {
    const context = name
      ? server.contextFor(person(server.db, name).id, workspace(where))
      : server.contextFor();
    const { data, errors } = await server.execute({ query, variables: input && { input } }, context);
    if (errors) throw errors[0];
    return Object.values(data ?? {})[0];
  }

  /** `change('owner', 'createSchedule', { name }, 'id name')` gives the payload. */
  function change(name: PersonName | undefined, mutation: string, input: object, selection = '') {
    const type = server.schema.getMutationType()?.getFields()[mutation]?.args[0]?.type;
    const result = selection ? `result { ${selection} }` : 'result';
    return ask(
      name,
      `mutation ($input: ${type}) { ${mutation}(input: $input) { ${result} errors { type } } }`,
      input,
    );
  }

  return {
    server,
    db: server.in(workspace('restaurants')).db,
    ask,
    change,
    idOf: (name: PersonName) => person(server.db, name).id,
  };
}
