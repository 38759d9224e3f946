import { ScrollView } from 'react-native';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme } from '@/theme';
import { Header } from './Header';
import { usePlace } from './place';
import { stories } from './stories';

export function AllStories() {
  const { open } = usePlace();
  const { colors } = useTheme();
  return (
    <>
      <Header title="Components" />
      <ScrollView style={{ backgroundColor: colors.backgroundDefault }}>
        <Container flexDirection="row" flexWrap="wrap" gap="t4" p="t4">
          {[...new Set(stories.map(({ title }) => title))].map((title) => (
            <Card key={title} flexGrow={1} flexBasis={320} gap="t2">
              <Touchable accessibilityLabel={title} minHeight={32} onPress={() => open(title)}>
                <Text raw fontSize="md" fontWeight="600">
                  {title}
                </Text>
              </Touchable>
              <Container flexDirection="row" flexWrap="wrap" gap="t2">
                {stories
                  .filter((story) => story.title === title)
                  .map(({ path, name }) => (
                    <Touchable
                      key={path}
                      accessibilityLabel={`${title}, ${name}`}
                      justifyContent="center"
                      height={36}
                      px="t3"
                      borderRadius={18}
                      bg="gray.200"
                      onPress={() => open(path)}
                    >
                      <Text raw>{name}</Text>
                    </Touchable>
                  ))}
              </Container>
            </Card>
          ))}
        </Container>
      </ScrollView>
    </>
  );
}
