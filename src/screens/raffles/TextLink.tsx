/*
 * Renders an underlined, centered button whose content is a single string.
 */
import { Button } from '@/components/Button/Button';

export const TextLink = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Button variant="default" color="info.color" textDecoration="underline" alignSelf="center" onPress={onPress}>
    {children}
  </Button>
);
