import { Company } from '#server/core/company';
import { allRules } from '#server/rules';
import { boardSample } from '#server/sample/boards';
import { chatSample } from '#server/sample/chat';
import { checklistSample } from '#server/sample/checklists';
import { fileSample } from '#server/sample/files';
import { type PersonName, peopleSample, person } from '#server/sample/people';
import { stepSample } from '#server/sample/steps';
import { sampleWorkspace, type WorkspaceName, workspaceSample } from '#server/sample/workspaces';
import { ask } from './ask';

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
  function askAs(
    name: PersonName | undefined,
    query: string,
    input?: object,
    where: WorkspaceName = 'restaurants',
  ) {
    const context = name
      ? server.contextFor(person(server.db, name).id, workspace(where))
      : server.contextFor();
    return ask(context, query, input && { input });
  }

  /** `change('owner', 'createSchedule', { name }, 'id name')` gives the payload. */
  function change(name: PersonName | undefined, mutation: string, input: object, selection = '') {
    const type = server.schema.getMutationType()?.getFields()[mutation]?.args[0]?.type;
    const result = selection ? `result { ${selection} }` : 'result';
    return askAs(
      name,
      `mutation ($input: ${type}) { ${mutation}(input: $input) { ${result} errors { type } } }`,
      input,
    );
  }

  return {
    server,
    db: server.in(workspace('restaurants')).db,
    ask: askAs,
    change,
    idOf: (name: PersonName) => person(server.db, name).id,
  };
}
