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

type Part = { text: string; spreads: () => readonly DocumentNode[]; definition?: DefinitionNode };

const parts = new WeakMap<DocumentNode, Part>();
/** By name, once their modules have loaded. */
const fragments = new Map<string, Part>();

/**
 * A document from the text of its own definition and the fragments that it spreads. Nothing is parsed before it is used.
 *
 * A query holds only its own definition: the cache finds fragments by their names, and `print` gives them to the server.
 * Apollo walks through each query some ten times before it first sends it, and with all fragments in it that was a fourth
 * of what the phone executes on the way to the home. Any other document holds each definition that it needs once, its own
 * first.
 */
function make<Record, Variables>(text: string, spreads: Part['spreads']): GraphQLDocument<Record, Variables> {
  const part: Part = { text, spreads };
  const [kind, name = ''] = text.split(/\W/, 2);
  if (kind === 'fragment') fragments.set(name, part);
  const document: DocumentNode = {
    kind: 'Document' as DocumentNode['kind'],
    get definitions() {
      const value = (kind === 'query' ? [part] : [...gather(part)]).map(define);
      Object.defineProperty(document, 'definitions', { value, enumerable: true });
      return value;
    },
  };
  parts.set(document, part);
  return document as GraphQLDocument<Record, Variables>;
}

/** A part, and all that it needs. */
function gather(part: Part, found = new Set<Part>()): Set<Part> {
  if (found.has(part)) return found;
  found.add(part);
  for (const spread of part.spreads()) gather(parts.get(spread)!, found);
  return found;
}

type Selecting = { selectionSet?: SelectionSetNode };
type Writable = Selecting & { arguments?: readonly unknown[]; directives?: readonly unknown[] };

/** Nearly half of Apollo's steps led into these. */
function dropEmptyLists({ selectionSet }: Selecting): void {
  for (const selection of (selectionSet?.selections ?? []) as readonly Writable[]) {
    if (selection.arguments?.length === 0) selection.arguments = undefined;
    if (selection.directives?.length === 0) selection.directives = undefined;
    dropEmptyLists(selection);
  }
}

function define(part: Part): DefinitionNode {
  if (!part.definition) {
    // Loads the modules of its fragments, which the cache will ask for by name.
    part.spreads();
    part.definition = parse(part.text, { noLocation: true }).definitions[0]!;
    dropEmptyLists(part.definition as Selecting);
  }
  return part.definition;
}

function lookup(name: string): FragmentDefinitionNode | null {
  const part = fragments.get(name);
  return part ? (define(part) as FragmentDefinitionNode) : null;
}

/** The text for the server, with every fragment that it needs. */
function print(document: ASTNode): string {
  const text = printDefinitions(document);
  if ((document as DocumentNode).definitions.length > 1) return text;
  const needed = new Set<Part>();
  for (const [, name = ''] of text.matchAll(/\.\.\.(\w+)/g)) {
    const part = fragments.get(name);
    if (part) gather(part, needed);
  }
  return [text, ...Array.from(needed, (part) => part.text)].join(' ');
}

/** How the cache finds fragments. */
const registry: FragmentRegistryAPI = {
  lookup,
  transform: (document) => document,
  register: () => registry as never,
  resetCaches() {},
};

export const GraphQLDocument = { make, lookup, print, registry };
