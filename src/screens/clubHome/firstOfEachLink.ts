interface Linked {
  id: string;
  link: string | null;
}

const keyOf = ({ id, link }: Linked) => link || `id ${id}`;

/** Of several buttons with the same link, keeps only the first. Buttons without a link are compared by id. */
export const firstOfEachLink = <Button extends Linked>(buttons: readonly Button[]) =>
  buttons.filter((button, index) => buttons.findIndex((other) => keyOf(other) === keyOf(button)) === index);
