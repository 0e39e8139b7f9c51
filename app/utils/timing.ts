/** What the work gives, or nothing once it has taken too long. */
export function within<Result>(time: number, work: Promise<Result>) {
  return new Promise<Result | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), time);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
