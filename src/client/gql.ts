import { parse } from '@0no-co/graphql.web';
import type { DocumentNode } from '@apollo/client';

type Definitions = DocumentNode['definitions'];

const textOf = (part: string | DocumentNode = '') => (typeof part === 'string' ? part : part.loc!.source.body);

/** Several fragments may include the same one, which a document may define only once. */
function withoutDuplicates(definitions: Definitions) {
  const names = definitions.map((definition) => definition.kind === 'FragmentDefinition' && definition.name.value);
  return definitions.filter((_, index) => !names[index] || names.indexOf(names[index]) === index);
}

/**
 * Creates a document with its fragments and shared selections. It's parsed on first use, because few of the documents
 * that load at start-up are sent then.
 */
export function gql(texts: TemplateStringsArray, ...parts: (string | DocumentNode)[]) {
  const body = texts.map((text, index) => text + textOf(parts[index])).join('');
  let definitions: Definitions | undefined;
  return {
    kind: 'Document',
    loc: { source: { body } },
    get definitions() {
      return (definitions ??= withoutDuplicates(parse(body).definitions as Definitions));
    },
  } as DocumentNode;
}
