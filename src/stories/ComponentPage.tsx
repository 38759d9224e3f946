/*
 * Loads the stories of one component and lays them out side by side, each under a link that opens
 * it on its own page.
 */
import { use } from 'react';
import { ScrollView } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { Header } from './Header';
import { useStoryRoute } from './storyRoute';
import * as stories from './stories';
import { StoryView } from './StoryView';

/** The width of a component on a phone. In a wide window, the states are side by side. */
const WIDTH = 358;

/** All states of one component, to compare them. */
export function ComponentPage({ name }: { name: string }) {
  // Suspends until the stories are there. It relies on load giving the same promise for a name on
  // every render, since a new one each time would suspend again.
  const states = use(stories.load(name));
  const { open } = useStoryRoute();
  // A fullscreen story gets a box of fixed height, because a scroll view gives its content no
  // height to fill. Wide stories take the whole row; the others take WIDTH, or less in a narrower
  // window.
  return (
    <>
      <Header parent="" title={states[0]?.title ?? name} />
      <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', padding: 16, gap: 32 }}>
        {states.map((story) => (
          <Container key={story.path} gap="t2" width={story.layout === 'wide' ? '100%' : WIDTH} maxWidth="100%">
            <Touchable
              accessibilityLabel={story.name}
              alignSelf="flex-start"
              hitSlop={12}
              onPress={() => open(story.path)}
            >
              <Text raw fontSize="xs" color="gray.600" textDecoration="underline">
                {story.name}
              </Text>
            </Touchable>
            {story.layout === 'fullscreen' ? (
              <Container height={560} overflow="hidden" borderWidth={1} borderColor="gray.300">
                <StoryView story={story} />
              </Container>
            ) : (
              <StoryView story={story} />
            )}
          </Container>
        ))}
      </ScrollView>
    </>
  );
}
