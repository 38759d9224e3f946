import { parse } from '@0no-co/graphql.web';
import type { DocumentNode } from '@apollo/client';

type Definitions = DocumentNode['definitions'];

const textOf = (part: string | DocumentNode = '') => (typeof part === 'string' ? part : part.loc!.source.body);

/** A fragment may come along with each of several others. */
function eachOnce(definitions: Definitions) {
  const names = definitions.map((definition) => definition.kind === 'FragmentDefinition' && definition.name.value);
  return definitions.filter((_, index) => !names[index] || names.indexOf(names[index]) === index);
}

/** A document, with the fragments and selections that it's given. It's parsed when it's first used: a start sends few of those it loads. */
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
