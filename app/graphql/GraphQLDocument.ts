import type { TypedDocumentNode } from '@apollo/client';
import { type DefinitionNode, type DocumentNode, parse, type SelectionSetNode } from 'graphql';
import type { Wire } from '#/graphql/GraphQLRecords';

/** The document of an operation or a fragment. What Apollo gives for it is read with `GraphQLRecords.read`. */
export type GraphQLDocument<Record, Variables = unknown> = TypedDocumentNode<Wire<Record>, Variables>;

type Part = { text: string; spreads: () => readonly DocumentNode[]; definitions?: readonly DefinitionNode[] };

const parts = new WeakMap<DocumentNode, Part>();

/**
 * A document from the text of its own definition and the fragments that it spreads. It holds every definition
 * that it needs once: its own first, then each fragment with what that brings. Nothing is parsed before it is used.
 */
function make<Record, Variables>(text: string, spreads: Part['spreads']): GraphQLDocument<Record, Variables> {
  const document: DocumentNode = {
    kind: 'Document' as DocumentNode['kind'],
    get definitions() {
      const documents = new Set<DocumentNode>();
      const gather = (used: DocumentNode) => {
        if (documents.has(used)) return;
        documents.add(used);
        for (const spread of parts.get(used)?.spreads() ?? []) gather(spread);
      };
      gather(document);
      const value = [...documents].flatMap(ownDefinitions);
      Object.defineProperty(document, 'definitions', { value, enumerable: true });
      return value;
    },
  };
  parts.set(document, { text, spreads });
  return document as GraphQLDocument<Record, Variables>;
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

function ownDefinitions(document: DocumentNode): readonly DefinitionNode[] {
  const part = parts.get(document);
  if (!part) return document.definitions;
  part.definitions ??= parseDefinitions(part.text);
  return part.definitions;
}

export const GraphQLDocument = { make };
