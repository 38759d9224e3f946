/*
 * Finds one story by its path and renders it between a header, a log of its latest callbacks and
 * the prop editors. OneStory owns the edited props and the log: editors change the props, and the
 * story's callbacks add to the log.
 */
import { use, useState } from 'react';
import { ScrollView } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import type { Story } from './catalogue';
import { ComponentPage } from './ComponentPage';
import { Editors } from './Editors';
import { Header } from './Header';
import { load } from './stories';
import { StoryView } from './StoryView';

/** A single story, with a log of the callbacks that it calls and editors for its props. */
export function StoryPage({ path }: { path: string }) {
  const [name = ''] = path.split('/');
  const story = use(load(name)).find((story) => story.path === path);
  // A path whose state doesn't exist falls back to the component's page.
  return story ? <OneStory story={story} /> : <ComponentPage name={name} />;
}

function OneStory({ story }: { story: Story }) {
  // Edited props only. Each change is merged in, so earlier edits to other props remain.
  const [args, setArgs] = useState<Story['args']>({});
  const [calls, setCalls] = useState<string[]>([]);
  // The newest call comes first and the log shows three. Its keys count from the end: of 3 calls
  // the newest has key 3, and keeps it at index 1 when a fourth arrives.
  const onCall = (name: string, values: unknown[]) =>
    setCalls((calls) => [`${name} ${values.map(describe).join(', ')}`, ...calls]);
  const view = <StoryView story={story} args={args} onCall={onCall} />;

  return (
    <>
      <Header parent={story.path.split('/')[0]} title={`${story.title}: ${story.name}`} />
      {story.layout === 'fullscreen' ? (
        <Container flex={1}>{view}</Container>
      ) : (
        <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16 }}>{view}</ScrollView>
      )}
      {calls.length > 0 && (
        <Container role="log" bg="gray.900" px="t4" py="t2" maxHeight={80} overflow="hidden">
          {calls.slice(0, 3).map((call, index) => (
            <Text raw key={calls.length - index} color="white" fontSize="xs" numberOfLines={1}>
              {call}
            </Text>
          ))}
        </Container>
      )}
      <Editors story={story} args={args} onChange={(changed) => setArgs({ ...args, ...changed })} />
    </>
  );
}

function describe(value: unknown) {
  // Events are cut short, as their contents would flood the log's single line.
  if (typeof value === 'object' && value && 'nativeEvent' in value) return '(event)';
  try {
    return JSON.stringify(value);
  } catch {
    // JSON.stringify throws on circular objects and on BigInt values.
    return String(value);
  }
}
