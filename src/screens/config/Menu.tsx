/*
 * Lists the enabled options as rows with a separator between them. Each row takes its label, its
 * test id and its action from the option, so a new option also needs a translation under its id.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { Option } from './ConfigProvider';

export function Menu({ options }: { options: Option[] }) {
  // Filters before looking for the last row: if the last of three options is disabled, the second
  // counts as last and gets no separator. The comparison by identity works because filtering keeps
  // the same objects.
  const enabledOptions = options.filter(({ disabled }) => !disabled);
  return (
    <Container>
      {enabledOptions.map((option) => (
        <MenuOption key={option.id} option={option} isLastOption={option === enabledOptions.at(-1)} />
      ))}
    </Container>
  );
}

/**
 * The test id's prefix is what the screen's test searches for and strips to read the ids.
 */
function MenuOption({ option, isLastOption }: { option: Option; isLastOption: boolean }) {
  return (
    <>
      <Touchable
        testID={`selectConfigOption_${option.id}`}
        accessibilityLabel={undefined}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="t4"
        minHeight={52}
        onPress={option.onPress}
      >
        <Text fontSize="md" color="gray.600" flexShrink={1}>{`screen.config.menu_options.${option.id}`}</Text>
        <AwesomeIcon icon="chevron-right" size="md" color="gray.600" />
      </Touchable>
      {!isLastOption && <Separator />}
    </>
  );
}
