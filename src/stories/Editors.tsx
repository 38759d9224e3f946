/*
 * Builds a row with an input for each entry in the story's editors. The kind of the entry selects
 * the input, and each edit goes up through onChange as an object with just that prop, which the
 * parent merges into args and passes back down.
 */
import { useState } from 'react';
import { ScrollView, Switch, TextInput } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme } from '@/theme';
import type { EditorKind, Story } from './catalogue';

interface EditorsProps {
  story: Story;
  /**
   * Holds only the props edited so far; the story's own args supply the rest.
   */
  args: Story['args'];
  onChange: (changed: Story['args']) => void;
}

/** Editors for the story's props. Collapsed at first, to leave the space to the story. */
export function Editors({ story, args, onChange }: EditorsProps) {
  const [isOpen, setIsOpen] = useState(false);
  const props = Object.entries(story.editors);
  if (!props.length) return null;
  // A row checks whether the prop is in args, not whether it has a value, so a prop cleared to
  // undefined stays cleared and doesn't return to the story's value.
  return (
    <Container bg="gray.200">
      <Touchable
        accessibilityLabel="Props"
        aria-expanded={isOpen}
        height={44}
        px="t4"
        justifyContent="center"
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text raw fontWeight="600">{`Props (${props.length})`}</Text>
      </Touchable>
      {isOpen && (
        <ScrollView style={{ maxHeight: 240 }} contentContainerStyle={{ padding: 16, paddingTop: 0, gap: 8 }}>
          {props.map(([prop, kind]) => (
            <Container key={prop} flexDirection="row" alignItems="center" gap="t2" minHeight={40} maxWidth={640}>
              <Text raw width={140}>
                {prop}
              </Text>
              <Editor
                name={prop}
                kind={kind}
                value={prop in args ? args[prop] : story.args[prop]}
                onChange={(value) => onChange({ [prop]: value })}
              />
            </Container>
          ))}
        </ScrollView>
      )}
    </Container>
  );
}

interface EditorProps {
  name: string;
  kind: EditorKind;
  value: unknown;
  onChange: (value: unknown) => void;
}

function Editor({ name, kind, value, onChange }: EditorProps) {
  const { palette } = useTheme();
  if (kind === 'boolean') return <Switch aria-label={name} value={Boolean(value)} onValueChange={onChange} />;

  // Null and undefined become an empty field, but 0 is shown as "0".
  const text = value == null ? '' : String(value);
  // Numbers accept a decimal comma, so "1,5" becomes 1.5, and text that isn't a number becomes 0.
  // For the other kinds an empty field gives undefined, as if the prop weren't set.
  const read = (typed: string) => (kind === 'number' ? Number(typed.replace(',', '.')) || 0 : typed || undefined);
  // The swatch looks the text up in the theme's palette first, and otherwise uses it as a colour
  // itself.
  return (
    <>
      <TextInput
        aria-label={name}
        value={text}
        onChangeText={(typed) => onChange(read(typed))}
        inputMode={kind === 'number' ? 'decimal' : 'text'}
        placeholder={kind === 'date' ? 'yyyy-MM-dd' : undefined}
        autoCapitalize="none"
        style={{ flex: 1, height: 40, paddingHorizontal: 12, borderRadius: 8, backgroundColor: 'white' }}
      />
      {kind === 'color' && (
        <Container size={40} borderRadius={8} style={{ backgroundColor: palette[text] ?? (text || undefined) }} />
      )}
    </>
  );
}
