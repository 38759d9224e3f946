import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';

interface HeaderProps extends ContainerProps {
  /** A translation key, as is the subtitle. */
  title: string;
  subtitle?: string;
}

/** The title of a screen, with an optional subtitle and content. */
export const Header = ({ title, subtitle, children, ...props }: HeaderProps) => (
  <Container bg="white" py="t8" px="t2" gap="t6" {...props}>
    <Container alignItems="center" gap="t4">
      <Text
        accessibilityRole="header"
        maxWidth="100%"
        fontSize="3xl"
        fontWeight="700"
        color="gray.800"
        textAlign="center"
      >
        {title}
      </Text>
      {subtitle ? (
        <Text fontSize="sm" color="gray.600" textAlign="center">
          {subtitle}
        </Text>
      ) : null}
    </Container>
    {children}
  </Container>
);
