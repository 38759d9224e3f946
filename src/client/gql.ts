import { parse } from '@0no-co/graphql.web';
import type { DocumentNode } from '@apollo/client';

type Definitions = DocumentNode['definitions'];

const textOf = (part: string | DocumentNode = '') => (typeof part === 'string' ? part : part.loc!.source.body);

/** Several fragments may bring the same one along, which a document may define only once. */
function eachOnce(definitions: Definitions) {
  const names = definitions.map((definition) => definition.kind === 'FragmentDefinition' && definition.name.value);
  return definitions.filter((_, index) => !names[index] || names.indexOf(names[index]) === index);
}

/** A document with its fragments and selections. It's parsed at its first use: a start sends few of those it loads. */
export function gql(texts: TemplateStringsArray, ...parts: (string | DocumentNode)[]) {
  const body = texts.map((text, index) => text + textOf(parts[index])).join('');
  let definitions: Definitions | undefined;
  return {
    kind: 'Document',
    loc: { source: { body } },
    get definitions() {
      return (definitions ??= eachOnce(parse(body).definitions as Definitions));
    },
  } as DocumentNode;
}
