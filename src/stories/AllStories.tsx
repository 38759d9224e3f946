/*
 * Lists the names in componentNames as cards that wrap over the width of the window, and opens the
 * pressed one through the story route.
 */
import { ScrollView } from 'react-native';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme } from '@/theme';
import { Header } from './Header';
import { useStoryRoute } from './storyRoute';
import { componentNames } from './stories';

/**
 * Passes a bare name to open. Page in App.tsx takes a path without a slash as a component, not as
 * a single state. The cards grow from a basis of 172 to fill their row.
 */
export function AllStories() {
  const { open } = useStoryRoute();
  const { colors } = useTheme();
  return (
    <>
      <Header title="Components" />
      <ScrollView style={{ backgroundColor: colors.backgroundDefault }}>
        <Container flexDirection="row" flexWrap="wrap" gap="t2" p="t4">
          {componentNames.map((name) => (
            <Card key={name} flexGrow={1} flexBasis={172} p={0}>
              <Touchable accessibilityLabel={name} px="t3" py="t4" onPress={() => open(name)}>
                <Text raw fontWeight="600">
                  {name}
                </Text>
              </Touchable>
            </Card>
          ))}
        </Container>
      </ScrollView>
    </>
  );
}
