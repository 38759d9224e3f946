interface Linked {
  id: string;
  link: string | null;
}

const target = ({ id, link }: Linked) => link || `id ${id}`;

/** Of several buttons that lead to one place only the first stays; those without a link are told apart by id. */
export const firstOfEachLink = <Button extends Linked>(buttons: readonly Button[]) =>
  buttons.filter((button, index) => buttons.findIndex((other) => target(other) === target(button)) === index);
