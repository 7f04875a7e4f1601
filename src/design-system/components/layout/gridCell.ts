/** What a grid row reads from each of its children. */
export interface GridCell {
  /** Columns of twelve, fractions allowed; "auto" takes the width of the content. */
  colWidth?: number | 'auto';
  /** The cell keeps its width and draws nothing. */
  emptyColumn?: boolean;
}
