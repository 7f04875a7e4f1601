import ts from 'typescript';
import { root } from './setup.mjs';

/** All of the project's TypeScript but its tests, as the compiler understands it. */
export function openProgram() {
  const { config } = ts.readConfigFile(`${root}/tsconfig.json`, ts.sys.readFile);
  const { fileNames, options } = ts.parseJsonConfigFileContent(config, ts.sys, root);
  const program = ts.createProgram(
    fileNames.filter((path) => !/\.(test|journey|typecheck)\.tsx?$/.test(path)),
    { ...options, incremental: false, tsBuildInfoFile: undefined },
  );
  const files = program.getSourceFiles().filter(({ fileName }) => !fileName.includes('node_modules'));
  return { checker: program.getTypeChecker(), files };
}
