/** "Muñoz" as "MUNOZ": how names stand on tickets, and how lists are searched. */
export const removeAccentsAndCapitalize = (text?: string | null): string =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toUpperCase();
