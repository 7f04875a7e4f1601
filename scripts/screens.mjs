// A screen that is declared and not registered would open nothing. The compiler asks for the lines of the roof's lists;
// this asks for the screens that a stack draws by itself.
import { relative } from 'node:path';
import ts from 'typescript';
import { openProgram } from './program.mjs';
import { root } from './setup.mjs';

const namesIn = (type) => (type.isUnion() ? type.types : [type]).map(({ value }) => value);

/** The names that `<Stack.Screen name={…}>` has in a file, for the stack of that variable. */
function registeredIn(file, stack, checker) {
  const names = new Set();
  const visit = (node) => {
    if (ts.isJsxOpeningLikeElement(node) && node.tagName.getText() === `${stack}.Screen`) {
      const name = node.attributes.properties.find((property) => property.name?.getText() === 'name');
      const value = name?.initializer;
      if (value && ts.isStringLiteral(value)) names.add(value.text);
      else if (value)
        for (const each of namesIn(checker.getTypeAtLocation(value.expression))) names.add(each);
    }
    ts.forEachChild(node, visit);
  };
  visit(file);
  return names;
}

/** The screens that the stacks of a file lack, a line each. */
function missingIn(file, checker) {
  const missing = [];
  const visit = (node) => {
    const call = ts.isVariableDeclaration(node) && node.initializer;
    if (call && ts.isCallExpression(call) && call.expression.getText() === 'createStack') {
      const registered = registeredIn(file, node.name.text, checker);
      const declared = checker.getPropertiesOfType(checker.getTypeFromTypeNode(call.typeArguments[0]));
      for (const { name } of declared)
        if (!registered.has(name))
          missing.push(`${relative(root, file.fileName)}: the stack has no screen "${name}"`);
    }
    ts.forEachChild(node, visit);
  };
  visit(file);
  return missing;
}

const { checker, files } = openProgram();
const missing = files
  .filter(({ text }) => text.includes('= createStack<'))
  .flatMap((file) => missingIn(file, checker));
for (const line of missing) console.log(line);
process.exitCode = missing.length === 0 ? 0 : 1;
