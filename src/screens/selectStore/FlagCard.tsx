import { useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { Flag } from './SelectStoreContext';

interface FlagCardProps {
  flag: Flag;
  index: number;
  isMarked: boolean;
  onPress: () => void;
}

const FRAME = 4;

/** A card for selecting one of the retailer's flags. */
export function FlagCard({ flag: { name, logoSelectorRetailerFlag: logo }, index, isMarked, onPress }: FlagCardProps) {
  const width = Math.min(useWindowDimensions().width - 48, 400) - 2 * FRAME;
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={name ?? ''}
      aria-checked={isMarked}
      testID={`flag_option_${index}`}
      alignItems="center"
      gap="t2"
      onPress={onPress}
    >
      <Container
        bg="white"
        borderWidth={FRAME}
        borderRadius={12}
        borderColor={isMarked ? 'client.secondary.backgroundColor' : 'transparent'}
      >
        <Image
          alt=""
          source={logo ? { uri: logo } : undefined}
          resizeMode="contain"
          width={width}
          height={Math.round(width * 0.42)}
          borderRadius={8}
        />
      </Container>
      <Container flexDirection="row" alignItems="center" gap="t2">
        <Container
          size={16}
          alignItems="center"
          justifyContent="center"
          borderWidth={1}
          borderRadius={8}
          borderColor={isMarked ? 'gray.800' : 'gray.500'}
          testID={`flag_checkbox_${index}`}
        >
          {isMarked && <Container size={10} borderRadius={5} bg="client.secondary.backgroundColor" />}
        </Container>
        <Text raw fontSize="md" fontWeight={isMarked ? '600' : '400'} color={isMarked ? 'gray.800' : 'gray.500'}>
          {name ?? ''}
        </Text>
      </Container>
    </Touchable>
  );
}
