import type { TypedDocumentNode } from '@apollo/client';
import type { FragmentRegistryAPI } from '@apollo/client/cache';
import { print as printDefinitions } from '@apollo/client/utilities';
import {
  type ASTNode,
  type DefinitionNode,
  type DocumentNode,
  type FragmentDefinitionNode,
  parse,
  type SelectionSetNode,
} from 'graphql';
import type { Wire } from '#/graphql/GraphQLRecords';

/** The document of an operation or a fragment. What Apollo gives for it is read with `GraphQLRecords.read`. */
export type GraphQLDocument<Record, Variables = unknown> = TypedDocumentNode<Wire<Record>, Variables>;

type Part = { text: string; spreads: () => readonly DocumentNode[]; definitions?: readonly DefinitionNode[] };

/** By name. */
const fragments = new Map<string, Part>();

/**
 * A document from the text of its own definition and the fragments that it spreads. Nothing is parsed before it is used.
 *
 * A query holds only its own definition: the cache finds fragments by their names, and `print` gives them to the server.
 * Apollo walks through each query some ten times before it first sends it, and with all fragments in it that was a fourth
 * of what the phone executes on the way to the home. Of other documents Apollo needs the whole.
 */
function make<Record, Variables>(text: string, spreads: Part['spreads']): GraphQLDocument<Record, Variables> {
  const part: Part = { text, spreads };
  const [, kind, name = ''] = text.match(/^(\w+) (\w+)/) ?? [];
  if (kind === 'fragment') fragments.set(name, part);
  const document: DocumentNode = {
    kind: 'Document' as DocumentNode['kind'],
    get definitions() {
      const others = kind === 'query' ? [] : [...spreadBy(part).values()];
      const value = [part, ...others].flatMap(definitionsOf);
      Object.defineProperty(document, 'definitions', { value, enumerable: true });
      return value;
    },
  };
  return document as GraphQLDocument<Record, Variables>;
}

/** The fragments that a text needs, by name. */
function spreadBy({ text, spreads }: Part, found = new Map<string, Part>()): Map<string, Part> {
  // Their modules load, and make them known.
  spreads();
  for (const [, name = ''] of text.matchAll(/\.\.\.(\w+)/g)) {
    const part = fragments.get(name);
    if (!part || found.has(name)) continue;
    found.set(name, part);
    spreadBy(part, found);
  }
  return found;
}

type Selecting = { selectionSet?: SelectionSetNode };
type Writable = Selecting & { arguments?: readonly unknown[]; directives?: readonly unknown[] };

/** Apollo walks through a query some ten times before it first sends it, and nearly half of its steps led into these. */
function dropEmptyLists({ selectionSet }: Selecting): void {
  for (const selection of (selectionSet?.selections ?? []) as readonly Writable[]) {
    if (selection.arguments?.length === 0) selection.arguments = undefined;
    if (selection.directives?.length === 0) selection.directives = undefined;
    dropEmptyLists(selection);
  }
}

function parseDefinitions(text: string): readonly DefinitionNode[] {
  const { definitions } = parse(text, { noLocation: true });
  for (const definition of definitions) dropEmptyLists(definition as Selecting);
  return definitions;
}

function definitionsOf(part: Part): readonly DefinitionNode[] {
  part.spreads();
  part.definitions ??= parseDefinitions(part.text);
  return part.definitions;
}

function lookup(name: string): FragmentDefinitionNode | null {
  const part = fragments.get(name);
  return part ? (definitionsOf(part)[0] as FragmentDefinitionNode) : null;
}

/** The text for the server, with every fragment that it needs. */
function print(document: ASTNode): string {
  const text = printDefinitions(document);
  const others = [...spreadBy({ text, spreads: () => [] })].filter(
    ([name]) => !text.includes(`fragment ${name} on `),
  );
  return [text, ...others.map(([, part]) => part.text)].join(' ');
}

/** What the cache wants to know of them. */
const registry: FragmentRegistryAPI = {
  lookup,
  transform: (document) => document,
  register: () => registry as never,
  resetCaches() {},
};

export const GraphQLDocument = { make, lookup, print, registry };
