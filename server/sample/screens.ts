import { readdirSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { executeSync, type FragmentDefinitionNode, type GraphQLObjectType, GraphQLSchema } from 'graphql';
import type { WalkthroughState } from '#/core/store/WalkthroughSlice';
import type { GraphQLDocument } from '#/graphql/GraphQLDocument';
import type { ParamsOf } from '#/navigation/api/RouteParams';
import type { RouteName } from '#/navigation/api/Routes';
import type { Company } from '#server/core/company';
import type { Context } from '#server/core/context';
import type { Database } from '#server/core/database';
import type { Row, User } from '#server/records';
import { type PersonName, person } from './people';
import { sampleWorkspace, type WorkspaceName } from './workspaces';

/** A text or a label is given by its translation key, or as it stands if it is data. A plain one is tapped. */
export type Step =
  string | { tap: string; count: number } | { longPress: string } | { type: string; into?: string };

/** What a row works its parameters out from. It may also change the company. */
interface SampleData {
  company: Company;
  /** What the person's workspace holds. */
  db: Database;
  /** Who opens the screen. */
  me: User;
  person: (name: PersonName) => User;
  /** The id of a record that has to be there: `idOf(db.Shift.find({ assigneeId: me.id }))`. */
  idOf: (record: Row | undefined) => string;
  /** A record as the application gets it: `read(FullShift, db.Shift.find({ assigneeId: me.id }))`. */
  read: <Record>(fragment: GraphQLDocument<Record>, record: object | undefined) => Record;
}

type Params<Name extends RouteName> = (data: SampleData) => ParamsOf<Name>;

type RowOf<Name extends RouteName> = {
  route: Name;
  /** Without a person nobody is signed in. */
  as?: PersonName;
  /** One of the person's workspaces, if not the first. */
  in?: WorkspaceName;
  /** Tells the rows of one route and person apart: 'approved', 'menu open'. */
  state?: string;
  /** Changes the company before the screen opens. */
  prepare?: (data: SampleData) => void;
  /** The tours and hints that the person has seen: none, unless this says so. */
  walkthrough?: Partial<WalkthroughState>;
  /** A product tour that would otherwise open over the screen by itself. */
  viewedTour?: string;
  /** What the person does before the screen is checked. */
  steps?: Step[];
  /** Where the steps end, if on another screen. */
  leadsTo?: RouteName;
  /** A finding that is intended here, as the server's error for a deleted record. */
  allow?: RegExp;
} & (object extends ParamsOf<Name> ? { params?: Params<Name> } : { params: Params<Name> });

/** One way to open a screen. A `screens.sample.ts` anywhere in `app/` exports a list of them as `screens`. */
export type SampleScreen = { [Name in RouteName]: RowOf<Name> }[RouteName];

type NamedScreen = SampleScreen & {
  folder: string;
  /** "timesheets/TIMESHEET_DETAILS_SCREEN-owner-approved" */
  name: string;
};

const app = join(__dirname, '../../app');

function loadFile(file: string): NamedScreen[] {
  // The development server runs on while rows are edited.
  delete require.cache[file];
  const folder = basename(dirname(file));
  const rows = (require(file) as { screens: SampleScreen[] }).screens.map((row) => {
    const title = [row.route, row.as, row.in, row.state].filter(Boolean).join('-').replace(/\W+/g, '-');
    return { ...row, folder, name: `${folder}/${title}` };
  });
  const twice = rows.find(({ name }, index) => rows.findIndex((row) => row.name === name) < index);
  if (twice) throw new Error(`Two rows are named ${twice.name}: give each a \`state\`.`);
  return rows;
}

/** The rows of all features. A file that doesn't load costs only its own. */
export function loadSampleScreens() {
  const rows: NamedScreen[] = [];
  const failures: { folder: string; error: unknown }[] = [];
  for (const file of readdirSync(app, { recursive: true, encoding: 'utf8' }).sort()) {
    if (basename(file) !== 'screens.sample.ts') continue;
    try {
      rows.push(...loadFile(join(app, file)));
    } catch (error) {
      failures.push({ folder: basename(dirname(file)), error });
    }
  }
  return { rows, failures };
}

function found<Record>(record: Record | undefined): Record {
  if (!record) throw new Error('The sample company has no such record.');
  return record;
}

/** Runs a fragment as a query whose root is the record. */
function readFragment(
  company: Company,
  context: Context,
  document: GraphQLDocument<unknown>,
  record: object,
) {
  const { typeCondition, selectionSet } = document.definitions[0] as FragmentDefinitionNode;
  const query = company.schema.getType(typeCondition.name.value) as GraphQLObjectType;
  const operation = { kind: 'OperationDefinition', operation: 'query', selectionSet };
  const { data, errors } = executeSync({
    schema: new GraphQLSchema({ ...company.schema.toConfig(), query, assumeValid: true }),
    document: { ...document, definitions: [operation as never, ...document.definitions] },
    rootValue: record,
    contextValue: context,
  });
  if (errors) throw errors[0];
  return data;
}

/** Who opens a row's screen, where, and with what. Records among the parameters are in their wire form. */
export function prepareScreen(company: Company, row: SampleScreen) {
  // The records on a signed-out screen are read as the owner sees them.
  const me = person(company.db, row.as ?? 'owner');
  const workspace = row.in ? sampleWorkspace(company.db, row.in) : found(company.workspacesOf(me)[0]);
  const context = company.contextFor(me.id, workspace.id) as Context;
  const data: SampleData = {
    company,
    db: context.db,
    me,
    person: (name) => person(company.db, name),
    idOf: (record) => found(record).id,
    read: (fragment, record) => readFragment(company, context, fragment as never, found(record)) as never,
  };
  row.prepare?.(data);
  return {
    user: row.as && me,
    workspaceId: workspace.id,
    params: row.params?.(data) as object | undefined,
  };
}
