/** The server knows no to-dos, so there is nothing below the header. */
export function Nork__TodoDetailsScreen() {
  return null;
}
