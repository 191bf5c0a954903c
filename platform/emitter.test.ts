import { Emitter } from './emitter';

test('a listener that ends another one while an event is told keeps it from hearing the event', () => {
  const emitter = new Emitter<number>();
  const heard: string[] = [];
  emitter.subscribe(() => endSecond());
  const endSecond = emitter.subscribe(() => heard.push('second'));
  emitter.emit(1);
  expect(heard).toEqual([]);
});
