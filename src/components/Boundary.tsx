import { Component, type ReactNode } from 'react';

interface Props {
  /** Shown when the children fail to render. `retry` renders them once more. */
  instead(retry: () => void): ReactNode;
  /** A change of this renders the children once more. */
  of?: unknown;
  children: ReactNode;
}

/** Keeps a failure of its children to their own place on the screen. */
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
