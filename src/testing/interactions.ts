import { act, fireEvent, screen } from '@testing-library/react-native';

export const type = async (field: string, text: string) => fireEvent.changeText(await screen.findByTestId(field), text);

/** Presses a button without waiting for what that starts. */
export async function tap(button: { props: Record<string, any> }, times = 1) {
  const event = { nativeEvent: {}, currentTarget: 1, target: 1 };
  await act(async () => {
    for (let presses = 0; presses < times; presses++) button.props.onClick(event);
  });
}

export const pressWithoutWaiting = async (name: string | RegExp, times?: number) =>
  tap(await screen.findByRole('button', { name, disabled: false }), times);

/** Presses twice without a render in between. */
export const pressTwice = (name: string | RegExp) => pressWithoutWaiting(name, 2);
