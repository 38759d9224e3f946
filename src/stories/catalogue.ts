import type { ComponentType } from 'react';

type Args = Record<string, unknown>;
type Decorator = (Story: ComponentType) => React.ReactNode;

interface StoryFields {
  args?: Args;
  /** `action`: calls of this prop are logged under that name. `type`: the kind of editor, if `args` don't show it. */
  argTypes?: Record<string, { action?: string; type?: EditorKind }>;
  parameters?: {
    /** These props get no editor. */
    controls?: { exclude?: string[] };
    /**
     * "fullscreen": it fills the window, without a margin and without scrolling around it.
     * "wide": it takes all of a wide window's width, also beside other states.
     */
    layout?: 'fullscreen' | 'wide';
  };
  /** Wrapped around the component, the first one innermost. */
  decorators?: Decorator[];
}

export type EditorKind = 'string' | 'number' | 'boolean' | 'color' | 'date';

export interface Story {
  /** Such as "Card/Basic". */
  path: string;
  /** The component's place in the catalogue, such as "Atoms/Card". */
  title: string;
  name: string;
  component: ComponentType<Args>;
  args: Args;
  actions: Record<string, string>;
  editors: Record<string, EditorKind>;
  decorators: Decorator[];
  layout?: 'fullscreen' | 'wide';
}

function editorOf(prop: string, kind: string): EditorKind | undefined {
  if (kind === 'string' && /(background|color)$/i.test(prop)) return 'color';
  if (kind === 'string' && /Date$/.test(prop)) return 'date';
  return kind === 'string' || kind === 'number' || kind === 'boolean' ? kind : undefined;
}

/** Returns the stories of a `*.stories.tsx` file: `shared` is its default export, `named` are the others. */
export function storiesOf(
  file: string,
  shared: StoryFields & { title: string; component: ComponentType<never> },
  named: Record<string, StoryFields>,
): Story[] {
  return Object.entries(named).map(([name, own]) => {
    const args = { ...shared.args, ...own.args };
    const argTypes = { ...shared.argTypes, ...own.argTypes };
    const parameters = { ...shared.parameters, ...own.parameters };
    const props = Object.keys({ ...args, ...argTypes }).filter((prop) => !parameters.controls?.exclude?.includes(prop));
    const withoutUndefined = <Value>(entries: [string, Value | undefined][]) =>
      Object.fromEntries(entries.filter((entry): entry is [string, Value] => entry[1] !== undefined));

    return {
      path: `${file}/${name}`,
      title: shared.title,
      name: name.replace(/(?<=[a-z])(?=[A-Z])/g, ' '),
      component: shared.component as ComponentType<Args>,
      args,
      // If a story sets a callback to undefined, it isn't replaced by one that logs its calls.
      actions: withoutUndefined(
        Object.entries(argTypes).map(([prop, { action }]) => [
          prop,
          prop in args && args[prop] === undefined ? undefined : action,
        ]),
      ),
      editors: withoutUndefined(props.map((prop) => [prop, editorOf(prop, argTypes[prop]?.type ?? typeof args[prop])])),
      decorators: [...(own.decorators ?? []), ...(shared.decorators ?? [])],
      layout: parameters.layout,
    };
  });
}
