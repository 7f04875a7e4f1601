// Definitions that nothing uses but tests are kept and marked, see docs/words.md. This names each mark that is missing or
// out of date; with --write it sets them right, and `npm run format` gives them their place.
import { writeFileSync } from 'node:fs';
import { relative } from 'node:path';
import ts from 'typescript';
import { openProgram } from './program.mjs';
import { root } from './setup.mjs';

const MARK = '// Kept, though nothing uses it yet.';

/** Of a platform or a release, in place of another file; and icons, which lie in whole tables. */
const NOT_ASKED =
  /\.(web|release|android|ios)\.tsx?$|^src\/(app\/gallery|testing|icons\/standalone)\/|\/testing\.tsx?$/;
/** React calls these. */
const OF_REACT = ['componentDidCatch', 'getDerivedStateFromError', 'render'];

const { checker, files } = openProgram();

const isNameOf = (node, isKind) => node.parent.name === node && isKind(node.parent);

const used = new Set();
/** A member may be used through an interface that knows nothing of its class: there the name has to do. */
const names = new Set();

function note(symbol) {
  const target = symbol && symbol.flags & ts.SymbolFlags.Alias ? checker.getAliasedSymbol(symbol) : symbol;
  for (const declaration of target?.declarations ?? []) used.add(declaration);
}

function read(node) {
  if (ts.isImportDeclaration(node)) return;
  if (ts.isStringLiteral(node)) names.add(node.text);
  if (ts.isObjectBindingPattern(node)) {
    const type = checker.getTypeAtLocation(node);
    for (const { name, propertyName = name } of node.elements)
      note(checker.getPropertyOfType(type, propertyName.text ?? ''));
  }
  if (ts.isIdentifier(node)) {
    const { parent } = node;
    if (!isNameOf(node, ts.isClassElement)) names.add(node.text);
    if (ts.isShorthandPropertyAssignment(parent)) note(checker.getShorthandAssignmentValueSymbol(parent));
    else if (parent.name !== node || isNameOf(node, ts.isPropertyAccessExpression))
      note(checker.getSymbolAtLocation(node));
  }
  ts.forEachChild(node, read);
}

for (const file of files) read(file);

const isUsed = (definition) =>
  ts.isClassElement(definition) ? names.has(definition.name.text) : used.has(definition);

/** What a file offers to others, the exports and the members of its classes: each with the node that its mark precedes. */
function* definitionsIn(file) {
  for (const statement of file.statements) {
    if (ts.isClassDeclaration(statement))
      for (const member of statement.members)
        if (member.name && ts.isIdentifier(member.name) && !OF_REACT.includes(member.name.text))
          yield [member, member];
    const modifiers = statement.modifiers?.map(({ kind }) => kind) ?? [];
    if (!modifiers.includes(ts.SyntaxKind.ExportKeyword) || modifiers.includes(ts.SyntaxKind.DefaultKeyword))
      continue;
    if (!ts.isVariableStatement(statement)) yield [statement, statement];
    else
      for (const declaration of statement.declarationList.declarations) {
        const { elements } = declaration.name;
        // One mark will do where all of them are unused.
        if (elements?.some(isUsed)) for (const element of elements) yield [element, element];
        else yield [elements?.[0] ?? declaration, statement];
      }
  }
}

const isWritten = process.argv.includes('--write');
for (const file of files) {
  const path = relative(root, file.fileName);
  if (!path.startsWith('src/') || NOT_ASKED.test(path)) continue;
  let { text } = file;
  // From the end, so that the places of those before stay as they are.
  for (const [definition, node] of [...definitionsIn(file)].sort(
    ([, one], [, other]) => other.pos - one.pos,
  )) {
    const start = node.getStart(file);
    const before = text.slice(0, start).trimEnd();
    const isMarked = before.endsWith(MARK);
    if (isMarked !== isUsed(definition)) continue;
    const gap = /^ *$/m.test(text.slice(text.lastIndexOf('\n', start - 1) + 1, start)) ? '' : '\n';
    if (isWritten)
      text =
        (isMarked ? before.slice(0, -MARK.length) : `${text.slice(0, start)}${gap}${MARK}\n`) +
        text.slice(start);
    else {
      const line = file.getLineAndCharacterOfPosition(start).line + 1;
      console.log(`${path}:${line} ${isMarked ? 'is used, so its mark can go' : 'lacks its mark'}`);
      process.exitCode = 1;
    }
  }
  if (text !== file.text) writeFileSync(file.fileName, text);
}
