/*
 * Draws the bar above each page and connects it to the story route: the back button opens the
 * parent path, and a flag button stores its id with setFlag. The flags come from the back end, so
 * the bar appears without them until the query has data.
 */
import { useRetailerFlagsQuery } from '@/api';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useApp } from '@/state/app/AppContext';
import { useStoryRoute } from './storyRoute';

/** A title, a back button, and the flags in whose colours the stories can be shown. */
export function Header({ parent, title }: { parent?: string; title: string }) {
  const { open, setFlag } = useStoryRoute();
  const { configuration } = useApp();
  const { data } = useRetailerFlagsQuery();

  // An empty parent still gives a back button, which leads to the list; only leaving it out hides
  // the button. The selected flag is read from the app's configuration, not from the route, so the
  // mark moves once the configuration has changed.
  return (
    <Container bg="gray.900" px="t4" height={56} flexDirection="row" alignItems="center" gap="t4">
      {parent !== undefined && (
        <IconButton iconName="arrow-left" color="white" accessibilityLabel="Back" onPress={() => open(parent)} />
      )}
      <Text raw role="heading" flex={1} color="white" fontSize="md" fontWeight="600" numberOfLines={1}>
        {title}
      </Text>
      {data?.retailerFlags.map(({ id, name }) => (
        <FlagButton
          key={id}
          name={name ?? id}
          isSelected={id === configuration?.retailerFlagId}
          onPress={() => setFlag(id)}
        />
      ))}
    </Container>
  );
}

function FlagButton({ name, isSelected, onPress }: { name: string; isSelected: boolean; onPress: () => void }) {
  // Shows the initials: "Casa Verde" becomes "CV". The full name remains as the accessibility
  // label.
  return (
    <Touchable
      accessibilityLabel={name}
      aria-pressed={isSelected}
      size={28}
      hitSlop={6}
      alignItems="center"
      justifyContent="center"
      borderRadius={14}
      borderWidth={2}
      borderColor={isSelected ? 'white' : 'transparent'}
      bg="gray.700"
      onPress={onPress}
    >
      <Text raw color="white" fontSize="xs" fontWeight="600">
        {name
          .split(' ')
          .map((word) => word[0])
          .join('')}
      </Text>
    </Touchable>
  );
}
