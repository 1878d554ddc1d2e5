import { Component, type ReactNode } from 'react';

interface Props {
  /** What stands in place of the children after they could not be drawn. `retry` draws them once more. */
  instead(retry: () => void): ReactNode;
  /** When it changes, so may have what was wrong. */
  of?: unknown;
  children: ReactNode;
}

/** What cannot be drawn costs its own place on the screen, and nothing round it. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  retry = () => this.setState({ hasFailed: false });

  componentDidUpdate(before: Props) {
    if (this.state.hasFailed && before.of !== this.props.of) this.retry();
  }

  render() {
    return this.state.hasFailed ? this.props.instead(this.retry) : this.props.children;
  }
}
